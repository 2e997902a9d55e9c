/*
 * Assembles the supplier evaluation from its groups of endpoints. It wraps the given records in
 * one store, which it hands to each group that works with assessments, so a change made through
 * one is visible in the others.
 */
import type { Services } from '../../services';
import type { Approvals } from '../approvals/store';
import type { Contracts } from '../contracts/store';
import { addAccessRoutes } from './access';
import { addEntryRoutes } from './assessment-entry';
import type { Assessment } from './assessment-records';
import { createAssessments } from './assessments';
import { addDataBoardRoutes } from './data-board';
import { addEvaluationHomeRoutes } from './home';
import { addEvaluationMasterDataRoutes } from './master-data';
import { addRecordRoutes } from './records';
import { addRuleRoutes } from './rules';
import { addSupplierResultRoutes } from './supplier-results';
import { addTemplateRoutes } from './templates';

/** Adds all endpoints of the supplier evaluation. */
export function addCreditscoreRoutes(
  services: Services,
  approvals: Approvals,
  records: Assessment[],
  contracts: Contracts,
) {
  // Must be created once and before the groups that take it. A second store would have to be kept
  // in step with this one.
  const assessments = createAssessments(records, approvals);

  addAccessRoutes(services);
  addDataBoardRoutes(services, assessments);
  addEntryRoutes(services, assessments, contracts);
  addEvaluationHomeRoutes(services, assessments);
  addEvaluationMasterDataRoutes(services);
  addRecordRoutes(services, assessments);
  addRuleRoutes(services);
  addSupplierResultRoutes(services, assessments);
  addTemplateRoutes(services);
  // Returned so that the caller can use the same assessments outside these endpoints.
  return assessments;
}
