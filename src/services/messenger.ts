/** A conversation in the platform's own messenger. */
export type Thread = { id: number; encrypted_id: string; unread_count: number; last_message_preview: string | null };
