import { EntryPage } from '../assess/EntryPage';
import { AddScoreApplicationForm } from './AddScoreApplicationForm';

/** Applies for bonus points. */
export const AddScoreApplicationScreen = () => (
  <EntryPage>{organization => <AddScoreApplicationForm initialOrganization={organization} />}</EntryPage>
);
