import { chatCopy } from '../../copy/chatCopy';

const texts: Partial<Record<string, (typeof chatCopy.SKIP_CHAT_FLOW_MODAL)['transactions_pulling_modal']>> =
  chatCopy.SKIP_CHAT_FLOW_MODAL;

/** What is asked before a flow is skipped. Without texts for it, nothing is. */
export const skipModalCopy = (id?: string) => (id && Object.hasOwn(texts, id) ? texts[id] : undefined);
