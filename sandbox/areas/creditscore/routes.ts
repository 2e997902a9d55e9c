import type { Services } from '../../services';
import type { Approvals } from '../approvals/store';
import type { Contracts } from '../contracts/store';
import { addAccess } from './access';
import type { Assessment } from './assessment-records';
import { createAssessments } from './assessments';
import { addDataBoard } from './board';
import { addEntry } from './entry';
import { addEvaluationHome } from './home';
import { addEvaluationMasterData } from './master-data';
import { addRecords } from './records';
import { addRules } from './rules';
import { addSupplierResults } from './supplier-results';
import { addTemplates } from './templates';

/** The evaluation of suppliers. */
export function addCreditscore(services: Services, approvals: Approvals, records: Assessment[], contracts: Contracts) {
  const assessments = createAssessments(records, approvals);

  addAccess(services);
  addDataBoard(services, assessments);
  addEntry(services, assessments, contracts);
  addEvaluationHome(services, assessments);
  addEvaluationMasterData(services);
  addRecords(services, assessments);
  addRules(services);
  addSupplierResults(services, assessments);
  addTemplates(services);
  return assessments;
}
