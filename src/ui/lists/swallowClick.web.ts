/** For the start of a drag with the mouse: a browser takes its end for a click on whatever lies there. */
export function swallowClick() {
  const stop = () => {
    window.removeEventListener('click', swallow, true);
    window.removeEventListener('pointerdown', stop, true);
  };
  const swallow = (click: MouseEvent) => {
    stop();
    // Those that keys make count no clicks.
    if (click.detail === 0) return;
    click.stopPropagation();
    click.preventDefault();
  };
  window.addEventListener('click', swallow, true);
  // Where the drag has made none, the next one is the user's.
  window.addEventListener('pointerdown', stop, true);
}
