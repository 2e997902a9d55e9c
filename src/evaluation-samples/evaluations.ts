export type EvaluationListItem = {
  sysNo: number;
  evType: string;
  /** Change of the score, including its plus or minus sign. */
  evScore: string;
  evStatus: 0 | 1 | 2;
  evStatusStr: string;
  orderSysNo: string;
  organizationName: string;
  projectName: string;
  orderDate: string;
};

const sample = {
  evType: '到货及时性',
  evScore: '-2',
  orderSysNo: 'DD202612180037',
  organizationName: 'Merridan建设集团华中公司',
  projectName: '武汉光谷科创中心一期总承包项目',
  orderDate: '2026-12-18',
};

/** Hard-coded sample data, because no service returns evaluation results yet. */
export const sampleEvaluations: EvaluationListItem[] = [
  { ...sample, sysNo: 1, evStatus: 0, evStatusStr: '已生效' },
  { ...sample, sysNo: 2, evStatus: 1, evStatusStr: '申诉中' },
  { ...sample, sysNo: 3, evStatus: 2, evStatusStr: '已驳回' },
];
