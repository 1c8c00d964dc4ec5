import type { SavingsGoalRecord } from './savingsRecords';

/** The goal that has just been made, if the list holds it: it stands last, and is not the one that it replaces. */
export function findNewGoal(goals: readonly SavingsGoalRecord[], name: string, former?: { id: string }) {
  const last = goals.at(-1);
  return last && last.id !== former?.id && last.name === name ? last : undefined;
}
