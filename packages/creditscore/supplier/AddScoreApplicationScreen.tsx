import { EntryPage } from '../assess/EntryPage';
import { AddScoreApplicationForm } from './AddScoreApplicationForm';

/** Screen where a supplier applies for bonus points. */
export const AddScoreApplicationScreen = () => (
  <EntryPage>{organization => <AddScoreApplicationForm initialOrganization={organization} />}</EntryPage>
);
