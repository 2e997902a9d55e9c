import { AssessFormDataLoader } from '../assess/AssessFormDataLoader';
import { AddScoreApplicationForm } from './AddScoreApplicationForm';

/** Screen where a supplier applies for bonus points. */
export const AddScoreApplicationScreen = () => (
  <AssessFormDataLoader>
    {organization => <AddScoreApplicationForm initialOrganization={organization} />}
  </AssessFormDataLoader>
);
