import { useAppSelector } from '../hooks';

/** The chat with the information line. */
export const useChat7368 = () => useAppSelector(({ chat_7368 }) => chat_7368);
