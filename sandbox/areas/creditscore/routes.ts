import type { Services } from '../../services';
import { addAccess } from './access';
import { addEvaluationHome } from './home';
import { addEvaluationMasterData } from './master-data';
import { addRules } from './rules';

/** The evaluation of suppliers. */
export function addCreditscore(services: Services) {
  addAccess(services);
  addEvaluationHome(services);
  addEvaluationMasterData(services);
  addRules(services);
}
