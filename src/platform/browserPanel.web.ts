/**
 * Shows sheets made of plain DOM elements and answers with what the user chose. openPanel lets its
 * caller draw the content and gives it a close function; choose builds on it with one button for
 * each answer. The styles are added inside each panel and go away with it.
 */
const look = `
.panel { box-sizing: border-box; width: 100%; max-width: 480px; max-height: 80%; margin: auto auto 0; padding: 24px;
  border: 0; border-radius: 24px 24px 0 0; color: #14103a; font: 16px/1.4 Archivo-Regular, system-ui, sans-serif; }
.panel::backdrop { background: #14103a99; }
.panel h2 { margin: 0 0 16px; font-size: 18px; }
.panel p { margin: 0 0 16px; overflow-wrap: anywhere; white-space: pre-line; }
.panel button, .panel a { display: block; box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 8px;
  padding: 13px 16px; border: 0; border-radius: 24px; background: #eceaf8; color: #341cff; font: inherit;
  text-align: center; text-decoration: none; cursor: pointer; }
.panel textarea { box-sizing: border-box; width: 100%; padding: 12px; border: 1px solid #8983a8; border-radius: 12px;
  font: inherit; resize: none; }
.panel .mine { margin-left: 48px; padding: 12px; border-radius: 12px; background: #341cff; color: #fff; }
.panel .theirs { margin-right: 48px; padding: 12px; border-radius: 12px; background: #eceaf8; }
`;

/**
 * Properties are assigned to the node, not set as attributes, hence className and onclick. Strings
 * among the children become text nodes, so markup in a message shows as it is written.
 */
export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] => {
  const made = document.createElement(tag);
  Object.assign(made, properties);
  made.append(...children);
  return made;
};

/**
 * A sheet from below for what a phone would show beside the app. It answers what `close` is called with, or
 * undefined when the user sends it away.
 */
export function openPanel<Answer>(title: string, draw: (close: (answer?: Answer) => void) => Node[]) {
  return new Promise<Answer | undefined>(resolve => {
    let answer: Answer | undefined;
    const panel = element('dialog', { className: 'panel', ariaLabel: title });
    // Only keeps the answer and closes; the promise resolves in onclose, which every way of
    // closing reaches.
    const close = (given?: Answer) => {
      answer = given;
      panel.close();
    };
    panel.append(element('style', {}, look), element('h2', {}, title), ...draw(close));
    panel.onclick = ({ target }) => {
      // A click on the backdrop has the dialog itself as its target, one on a button has the
      // button.
      if (target === panel) close();
    };
    // Escape closes a modal dialog without calling close above, so the answer is still undefined
    // then.
    panel.onclose = () => {
      panel.remove();
      resolve(answer);
    };
    // showModal throws for a dialog that is not in the document, so it has to be added first.
    document.body.append(panel);
    panel.showModal();
  });
}

/** A panel with a text and a list of answers to choose from. */
export const choose = <Answer>(title: string, text: string, answers: Record<string, Answer>) =>
  openPanel<Answer>(title, close => [
    ...(text ? [element('p', {}, text)] : []),
    ...Object.entries(answers).map(([label, answer]) =>
      element('button', { onclick: () => close(answer) }, label),
    ),
  ]);
