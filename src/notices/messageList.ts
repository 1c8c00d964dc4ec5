type Message = { id: string };

/** Takes a message out; without it the list stays the very same. */
export const removeMessage = <M extends Message>(list: M[], id: string): M[] =>
  list.some(message => message.id === id) ? list.filter(message => message.id !== id) : list;

/** The newest stands last. One with the same id gives way to it. */
export const addMessage = <M extends Message>(list: M[], message: M): M[] => [
  ...removeMessage(list, message.id),
  message,
];
