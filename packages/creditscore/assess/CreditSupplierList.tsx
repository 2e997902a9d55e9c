import { RuleSubtypeEnum } from '../service/codes';
import { SupplierList } from './AppointSupplierList';

/** Suppliers whose credit can be assessed. */
export const CreditSupplierList = () => <SupplierList ruleType={RuleSubtypeEnum.credit} />;
