import { EntryPage } from '../entry/EntryPage';
import { AddScoreApplicationForm } from './AddScoreApplicationForm';

/** Applies for bonus points. */
export const AddScoreApplicationScreen = () => (
  <EntryPage>{organization => <AddScoreApplicationForm initialOrganization={organization} />}</EntryPage>
);
