/** Whether somebody is writing at this moment. */
export type IsTyping = () => boolean;
