/*
 * Renders the entry header and leaves going back to the caller.
 */
import { NavBar2 } from '@pelloq/ui-kit/nav-bar';

export const CreditscoreAddNavBar = ({ onBackPress }: { onBackPress: () => void }) => (
  <NavBar2 title="采购方录入" primaryColor="#000" underStatusBar onBackPress={onBackPress} />
);
