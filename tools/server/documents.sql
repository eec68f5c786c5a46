-- Prepares a PostgreSQL database to keep the game's documents. Run it as the server's administrator, as often as you like.
-- Every login in the group velmora_players is a player.
BEGIN;

DO $$
BEGIN
    CREATE ROLE velmora_players NOLOGIN;
EXCEPTION WHEN duplicate_object THEN NULL;
END $$;

-- Else a player could make a function under a name that the game calls, and have it run with another player's rights.
REVOKE CREATE ON SCHEMA public FROM PUBLIC;
SET LOCAL search_path = public, pg_temp;

CREATE SEQUENCE IF NOT EXISTS document_version;

CREATE TABLE IF NOT EXISTS document (
    path    text PRIMARY KEY CONSTRAINT path_is_short CHECK (octet_length(path) <= 500),
    content text NOT NULL CONSTRAINT document_is_small CHECK (octet_length(content) <= 1048576),
    version bigint NOT NULL
);

-- A version is never given twice, not even to a document that was deleted and made again. Listeners are told the path alone.
CREATE OR REPLACE FUNCTION document_changes() RETURNS trigger LANGUAGE plpgsql SET search_path FROM CURRENT AS $$
BEGIN
    IF TG_OP = 'DELETE' THEN
        PERFORM pg_notify('document', OLD.path);
        RETURN OLD;
    END IF;
    NEW.version := nextval('document_version');
    PERFORM pg_notify('document', NEW.path);
    RETURN NEW;
END $$;

CREATE OR REPLACE TRIGGER document_changes BEFORE INSERT OR UPDATE OR DELETE ON document
    FOR EACH ROW EXECUTE FUNCTION document_changes();

-- A player's saved game is theirs alone; the league, the duels and the simulated people are everybody's.
CREATE OR REPLACE FUNCTION is_open_to_player(path text) RETURNS boolean LANGUAGE sql STABLE RETURN
    CASE split_part(path, '/', 1)
        WHEN 'AllUsers' THEN split_part(path, '/', 2) = session_user
        ELSE split_part(path, '/', 1) IN ('PersonRank', 'PkGame', 'PkGameLessThan100', 'Simulated')
    END;

ALTER TABLE document ENABLE ROW LEVEL SECURITY;
DROP POLICY IF EXISTS own_or_shared ON document;
CREATE POLICY own_or_shared ON document TO velmora_players USING (is_open_to_player(path));

-- Who has the right to delete may lock the whole table, and then nobody reads a line. So players delete by this alone.
CREATE OR REPLACE FUNCTION delete_document(unwanted text) RETURNS void LANGUAGE sql SECURITY DEFINER SET search_path FROM CURRENT AS $$
    DELETE FROM document WHERE path = unwanted AND is_open_to_player(path)
$$;
REVOKE EXECUTE ON FUNCTION delete_document FROM PUBLIC;
GRANT EXECUTE ON FUNCTION delete_document TO velmora_players;

REVOKE DELETE ON document FROM velmora_players; -- as earlier versions of this file granted it
GRANT SELECT, INSERT (path, content), UPDATE (content) ON document TO velmora_players;
GRANT USAGE ON SEQUENCE document_version TO velmora_players;

COMMIT;
