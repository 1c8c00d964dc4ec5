/** What all animated illustrations take. */
export type IllustrationProps = {
  /** A change of it starts the motion again. */
  animateIn?: boolean;
  /** Milliseconds before it moves. */
  delay?: number;
};
