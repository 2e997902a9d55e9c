import { createAccounts } from './accounts';
import { addRegistrationRoutes } from './areas/account/registration';
import { addAccountRoutes } from './areas/account/routes';
import { addAgreementRoutes } from './areas/agreements';
import { addBillRoutes, createTokenCheck } from './areas/approvals/bills';
import { addApprovalFileRoutes } from './areas/approvals/files';
import { addLaunchRoutes } from './areas/approvals/launches';
import { createApprovalNotices } from './areas/approvals/notices';
import { addApprovalOperationRoutes } from './areas/approvals/operations';
import { addApprovalRoutes } from './areas/approvals/routes';
import { createApprovals } from './areas/approvals/store';
import { addBidRoutes } from './areas/bids/routes';
import { createAllBids } from './areas/bids/store';
import { addConfigurationRoutes, type Upgrade } from './areas/configuration';
import { createContractApprovals } from './areas/contracts/approvals';
import { addContractRoutes } from './areas/contracts/routes';
import { createContractSamples } from './areas/contracts/samples';
import { createContracts } from './areas/contracts/store';
import { createAssessmentApprovals, createOlderApprovals } from './areas/creditscore/assessment-approvals';
import { createAssessmentSamples } from './areas/creditscore/assessment-samples';
import { createEvaluationNotices } from './areas/creditscore/notices';
import { addCreditscoreRoutes } from './areas/creditscore/routes';
import { addFileStorageRoutes } from './areas/file-storage';
import { addGatewayUploadRoutes, addUploadHandlerRoutes, createFileStore } from './areas/files';
import { addHomeRoutes } from './areas/home';
import { addIdentityCaptchaRoutes, addIdentityRoutes } from './areas/identity';
import { addLowCodeDataRoutes, addLowCodePageRoutes } from './areas/low-code/routes';
import { addMasterDataRoutes } from './areas/master-data/routes';
import { addMessageRoutes } from './areas/messages/routes';
import { addMisconductRoutes } from './areas/misconduct';
import { addNewsRoutes } from './areas/news/routes';
import { addOlderApprovalRoutes } from './areas/older-approvals';
import { addOrderRoutes } from './areas/orders/routes';
import { addPageRoutes } from './areas/pages';
import { addPlanRoutes, createPlanApprovals, createPlans } from './areas/plans';
import { addPurchaserContractRoutes } from './areas/purchaser-contracts/routes';
import { addSignInRoutes } from './areas/sign-in';
import { createTenders } from './areas/tenders/data';
import { addTenderRoutes } from './areas/tenders/routes';
import { addWorkbenchRoutes } from './areas/workbench/routes';
import { createServices, type ServiceName } from './services';
import { createSessions, requireApikey, requireSignIn } from './sessions';
import { createVerification } from './verification';

export type WorldOptions = { upgrade?: Upgrade };

/** Services that require no sign-in, as browsers and signed requests call them without a token. */
const withoutSignIn: ServiceName[] = ['pages', 'files', 'upload', 'preview', 'fss', 'kelbrin'];

/**
 * Creates all services with their initial state. Each area keeps its state in its own variables, so creating a new
 * world resets everything.
 *
 * Many areas contain the same business records. When a supplier takes part in a public tender (`tenders`), the tender
 * becomes one of its `bids`. A won tender leads to a contract, which both sides see (`contracts`,
 * `purchaser-contracts`). Goods are ordered under a signed contract (`orders`), and its supplier is assessed
 * (`creditscore`). Plans, contracts and assessments are updated with the decisions of their `approvals` whenever they
 * are read.
 */
export function createWorld({ upgrade = 'none' }: WorldOptions = {}) {
  const services = createServices();
  const accounts = createAccounts();
  const sessions = createSessions(accounts);

  const files = createFileStore(services);
  const tenders = createTenders();
  const allBids = createAllBids(accounts, tenders);
  const plans = createPlans();
  const contractSamples = createContractSamples();
  const assessmentSamples = createAssessmentSamples();
  const approvals = createApprovals([
    ...createPlanApprovals(plans),
    ...createAssessmentApprovals(assessmentSamples),
    ...createContractApprovals(contractSamples),
  ]);
  const allContracts = createContracts(contractSamples, allBids.awards, approvals);
  const requireToken = createTokenCheck(sessions);
  const verification = createVerification();

  addLowCodePageRoutes(services);
  addPageRoutes(services);
  addUploadHandlerRoutes(services, files);
  addFileStorageRoutes(services, files);
  addConfigurationRoutes(services, upgrade);
  addSignInRoutes(services, accounts, sessions, verification);
  addRegistrationRoutes(services, accounts, sessions, verification);
  addIdentityCaptchaRoutes(services, verification);
  addApprovalFileRoutes(services, files, requireToken);
  addBillRoutes(services, approvals, requireToken);
  addLowCodeDataRoutes(services, requireToken);

  // Hono runs handlers in the order of registration. The endpoints above require no sign-in, all endpoints below do.
  for (const [name, service] of Object.entries(services)) {
    if (!withoutSignIn.includes(name as ServiceName)) service.use(requireApikey, requireSignIn(sessions));
  }

  addAccountRoutes(services, accounts, verification);
  addAgreementRoutes(services);
  addApprovalRoutes(services, approvals);
  addApprovalOperationRoutes(services, approvals);
  const bids = addBidRoutes(services, allBids);
  const contracts = addContractRoutes(services, allContracts);
  const orders = addOrderRoutes(services, accounts, allContracts);
  const assessments = addCreditscoreRoutes(services, approvals, assessmentSamples, allContracts);
  addGatewayUploadRoutes(services, files);
  addHomeRoutes(services, { bids, contracts, orders, assessments });
  addIdentityRoutes(services, files, verification);
  addLaunchRoutes(services, approvals, assessments);
  addMasterDataRoutes(services);
  addMisconductRoutes(services);
  addNewsRoutes(services);
  addOlderApprovalRoutes(services, createOlderApprovals(assessmentSamples));
  addPlanRoutes(services, plans, approvals);
  addPurchaserContractRoutes(services, allContracts, orders.getExecutedAmounts);
  const partners = addWorkbenchRoutes(services, verification);
  const decisions = createApprovalNotices(approvals);
  addMessageRoutes(services, [
    addTenderRoutes(services, tenders),
    bids,
    contracts,
    orders,
    createEvaluationNotices(assessments),
    decisions,
    partners,
  ]);

  /** Performs the next step of a tender that happens outside the app. */
  const proceed = (tenderNo: string) =>
    allBids.proceed(tenderNo) ?? allContracts.proceed(tenderNo) ?? orders.proceed(tenderNo);

  return { services, sessions, proceed };
}

export type World = ReturnType<typeof createWorld>;
