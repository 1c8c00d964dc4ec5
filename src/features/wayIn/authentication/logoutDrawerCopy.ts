/**
 * Supplies the fixed texts that the log-out drawer shows, typed as literals.
 */
export default {
  HEADER: 'Are you sure you want to log out?',
  SUBHEADER: 'Just a heads up...',
  CONTENT:
    'You’re about to leave Fenu (and all of her infinite wisdom) behind, stay logged in to keep on top of your money 🌱',
  CTA: 'Log me out 🚪',
} as const;
