/**
 * Styles the practice window, as one string that openPracticeWindow puts in a style element inside
 * its dialog. The selectors begin with .practice, so the app around stays untouched; the keyframes
 * have no such scope and rely on their name. The dialog is a column at the bottom edge that slides
 * up from below: in a browser window 700 high it is 660, in one of 1000 it stops at 860. The
 * header stays put while main scrolls. Here 'main' is the page element and '.main' the filled
 * button. The text field rule leaves out checkboxes, which get their size within a row.
 */
export const practiceLook = `
.practice { box-sizing: border-box; display: flex; flex-direction: column; width: 100%; max-width: 480px;
  height: calc(100% - 40px); max-height: 860px; margin: auto auto 0; padding: 0; border: 0; border-radius: 24px 24px 0 0;
  background: #fff; color: #14103a; font: 16px/1.4 Archivo-Regular, system-ui, sans-serif;
  animation: practice-in 300ms ease-out; }
.practice::backdrop { background: #00005db3; }
@keyframes practice-in { from { transform: translateY(100%); } }
@media (prefers-reduced-motion) { .practice { animation: none; } }
.practice header { display: flex; align-items: center; justify-content: space-between; padding: 12px 12px 12px 24px; }
.practice header button { width: 44px; height: 44px; border: 0; border-radius: 22px; background: #f1f0fa;
  color: inherit; font-size: 16px; cursor: pointer; }
.practice .safe { padding: 6px 12px; border-radius: 16px; background: #daffde; color: #003b35; font-size: 13px; }
.practice main { flex: 1; overflow-y: auto; padding: 12px 24px 24px; }
.practice h1 { margin: 0 0 12px; font-size: 26px; line-height: 1.2; }
.practice .hint { margin: 0 0 20px; color: #5b5874; }
.practice .problem { margin: 0 0 12px; color: #9a1e27; }
.practice input:not([type=checkbox]) { box-sizing: border-box; width: 100%; height: 52px; margin: 0 0 12px;
  padding: 0 16px; border: 1px solid #8983a8; border-radius: 12px; background: #fff; color: inherit; font: inherit; }
.practice input:focus-visible, .practice button:focus-visible { outline: 3px solid #9c9eff; outline-offset: 1px; }
.practice .row { display: flex; align-items: center; gap: 16px; box-sizing: border-box; width: 100%; min-height: 72px;
  margin: 0 0 8px; padding: 12px 16px; border: 1px solid #e5e6eb; border-radius: 16px; background: #fff; color: inherit;
  font: inherit; text-align: left; cursor: pointer; }
.practice .row:hover { border-color: #341cff; }
.practice .row small { display: block; color: #5b5874; font-size: 14px; }
.practice .row input { width: 24px; height: 24px; margin: 0 0 0 auto; accent-color: #341cff; }
.practice .logo { display: inline-flex; flex: none; align-items: center; justify-content: center; width: 44px;
  height: 44px; border-radius: 22px; color: #fff; font-size: 20px; font-weight: 700; }
.practice main > .logo { width: 64px; height: 64px; margin: 8px 0 16px; border-radius: 32px; font-size: 28px; }
.practice .main, .practice .quiet { width: 100%; min-height: 56px; margin-top: 12px; border: 0; border-radius: 28px;
  font: inherit; cursor: pointer; }
.practice .main { background: #341cff; color: #fff; font-weight: 600; }
.practice .main:disabled { opacity: .5; cursor: default; }
.practice .quiet { background: none; color: #341cff; }
`;
