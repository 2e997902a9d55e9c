import { createAccounts } from './accounts';
import { addRegistration } from './areas/account/registration';
import { addAccount } from './areas/account/routes';
import { addAgreements } from './areas/agreements';
import { addBills, createTokenCheck } from './areas/approvals/bills';
import { addApprovalFiles } from './areas/approvals/files';
import { addLaunches } from './areas/approvals/launches';
import { approvalNotices } from './areas/approvals/notices';
import { addApprovalOperations } from './areas/approvals/operations';
import { addApprovals } from './areas/approvals/routes';
import { createApprovals } from './areas/approvals/store';
import { addBids } from './areas/bids/routes';
import { createAllBids } from './areas/bids/store';
import { addConfiguration, type Upgrade } from './areas/configuration';
import { approvalsOfContracts } from './areas/contracts/approvals';
import { addContracts } from './areas/contracts/routes';
import { createContractSamples } from './areas/contracts/samples';
import { createContracts } from './areas/contracts/store';
import { approvalsOfAssessments, olderApprovalsOf } from './areas/creditscore/assessment-approvals';
import { createAssessmentSamples } from './areas/creditscore/assessment-samples';
import { noticesOf } from './areas/creditscore/notices';
import { addCreditscore } from './areas/creditscore/routes';
import { addFileStorage } from './areas/file-storage';
import { addGatewayUpload, addUploadHandler, createFileStore } from './areas/files';
import { addHome } from './areas/home';
import { addIdentity, addIdentityCaptcha } from './areas/identity';
import { addLowCodeData, addLowCodePages } from './areas/low-code/routes';
import { addMasterData } from './areas/master-data/routes';
import { addMessages } from './areas/messages/routes';
import { addMisconduct } from './areas/misconduct';
import { addNews } from './areas/news/routes';
import { addOlderApprovals } from './areas/older-approvals';
import { addOrders } from './areas/orders/routes';
import { addPages } from './areas/pages';
import { addPlans, approvalsOfPlans, createPlans } from './areas/plans';
import { addPurchaserContracts } from './areas/purchaser-contracts/routes';
import { addSignIn } from './areas/sign-in';
import { createTenders } from './areas/tenders/data';
import { addTenders } from './areas/tenders/routes';
import { addWorkbench } from './areas/workbench/routes';
import { createServices, type ServiceName } from './services';
import { createSessions, requireApikey, requireSignIn } from './sessions';
import { createVerification } from './verification';

export type WorldOptions = { upgrade?: Upgrade };

/** Browsers and signed requests come here, which carry no sign-in. */
const withoutSignIn: ServiceName[] = ['pages', 'files', 'upload', 'preview', 'fss', 'kelbrin'];

/**
 * All services with their state. What an area keeps lives in its own variables, so a new world is a reset.
 *
 * Many areas tell of the same business. A public tender (`tenders`) in which a supplier takes part is one of its
 * `bids`; one that is won brings a contract, which both sides see (`contracts`, `purchaser-contracts`). Under a signed
 * contract goods are ordered (`orders`), and its supplier is assessed (`creditscore`). Whenever somebody asks for plans,
 * contracts or assessments, they first take over what their `approvals` have decided.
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
    ...approvalsOfPlans(plans),
    ...approvalsOfAssessments(assessmentSamples),
    ...approvalsOfContracts(contractSamples),
  ]);
  const allContracts = createContracts(contractSamples, allBids.awards, approvals);
  const requireToken = createTokenCheck(sessions);
  const verification = createVerification();

  addLowCodePages(services);
  addPages(services);
  addUploadHandler(services, files);
  addFileStorage(services, files);
  addConfiguration(services, upgrade);
  addSignIn(services, accounts, sessions, verification);
  addRegistration(services, accounts, sessions, verification);
  addIdentityCaptcha(services, verification);
  addApprovalFiles(services, files, requireToken);
  addBills(services, approvals, requireToken);
  addLowCodeData(services, requireToken);

  // Hono asks in the order of registration: the areas above answer everybody, those below only who is signed in.
  for (const [name, service] of Object.entries(services)) {
    if (!withoutSignIn.includes(name as ServiceName)) service.use(requireApikey, requireSignIn(sessions));
  }

  addAccount(services, accounts, verification);
  addAgreements(services);
  addApprovals(services, approvals);
  addApprovalOperations(services, approvals);
  const bids = addBids(services, allBids);
  const contracts = addContracts(services, allContracts);
  const orders = addOrders(services, accounts, allContracts);
  const assessments = addCreditscore(services, approvals, assessmentSamples, allContracts);
  addGatewayUpload(services, files);
  addHome(services, { bids, contracts, orders, assessments });
  addIdentity(services, files, verification);
  addLaunches(services, approvals, assessments);
  addMasterData(services);
  addMisconduct(services);
  addNews(services);
  addOlderApprovals(services, olderApprovalsOf(assessmentSamples));
  addPlans(services, plans, approvals);
  addPurchaserContracts(services, allContracts, orders.executedOf);
  const partners = addWorkbench(services, verification);
  const decisions = approvalNotices(approvals);
  addMessages(services, [
    addTenders(services, tenders),
    bids,
    contracts,
    orders,
    noticesOf(assessments),
    decisions,
    partners,
  ]);

  /** What happens outside the app next, where a tender waits for it. */
  const proceed = (tenderNo: string) =>
    allBids.proceed(tenderNo) ?? allContracts.proceed(tenderNo) ?? orders.proceed(tenderNo);

  return { services, sessions, proceed };
}

export type World = ReturnType<typeof createWorld>;
