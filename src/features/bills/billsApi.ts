import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import type { BillZwiddleSwipeRating } from '@/features/richChat/messageClasses';

export const billsApi = {
  patchBillZwiddleRating: ({ billId, rating }: { billId: string; rating: BillZwiddleSwipeRating }) =>
    endpoint(
      http.patch(
        `api/v1/bills/${encodeURIComponent(billId)}`,
        buildApiPayload({ bill_zwiddle_rating: rating }),
      ),
      () => undefined,
    ),
};
