import { BatchPage } from '../batch/BatchPage';
import { AddScoreApplicationForm } from './AddScoreApplicationForm';

/** Applies for bonus points. */
export const AddScoreApplicationScreen = () => (
  <BatchPage>{organization => <AddScoreApplicationForm initialOrganization={organization} />}</BatchPage>
);
