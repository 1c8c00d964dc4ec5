/*
 * Opens the practice pages in a browser, loading their code on demand. `close` ends the latest
 * session.
 */
import type { PayrollKit } from './payrollKit';

let close: (() => void) | undefined;

export const payrollKit: PayrollKit = {
  transact(session) {
    let isCancelled = false;
    // While the pages load, a close can only be noted; they then don't open.
    close = () => {
      isCancelled = true;
    };
    import('./payrollPages.web').then(
      ({ openPayrollPages }) => {
        if (!isCancelled) close = openPayrollPages(session);
      },
      () => session.onClose({}),
    );
  },
  closeWindow: () => close?.(),
};

export const PayrollWindow = () => null;
