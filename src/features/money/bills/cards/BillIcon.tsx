import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import TransactionIcon from '@/ui/pictures/TransactionIcon';

/** The backend's pictures of categories, in whichever folder they lie. The app draws them itself. */
const isDefaultCategoryIcon = (address: string) => address.includes('category_icons');

type Props = { icon?: string | null; categoryId?: CategoryName };

/** The logo of whoever is paid, or pays; the icon of the category where there is none. */
export const BillIcon = ({ icon, categoryId = CategoryName.BILLS }: Props) =>
  icon && !isDefaultCategoryIcon(icon) ? (
    <TransactionIcon primarySrc={icon} />
  ) : (
    <CategoryIcon disableBubble categoryId={categoryId} />
  );
