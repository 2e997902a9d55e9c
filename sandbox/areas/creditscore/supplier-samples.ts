/*
 * Builds the sample warnings and ratings of suppliers once, when the module loads. `createSubject`
 * derives supplier, project and category from a record's index, and the warnings and ratings add
 * their own fields to that. Dates are counted back from today, so the records keep their age
 * relative to the day of loading.
 */
import { getDateFromToday } from '../../dates';
import { inaccessibleProjects } from './assessment-samples';
import { getLabel } from './dictionary';
import { categories, getRatingName, projects, suppliers } from './master-data';

/**
 * Assigned in rotation to the 14 warnings in `ofTheTwo`, so the order here decides which supplier
 * gets which kind.
 */
const kinds = [
  { warningType: 23, warningLevel: 10, triggerCondition: '当月有一批材料晚到超过24小时' },
  { warningType: 23, warningLevel: 20, triggerCondition: '季度内有一批进场材料退场更换' },
  { warningType: 22, warningLevel: 40, triggerCondition: '近一年信用扣分累计达到10分' },
  { warningType: 23, warningLevel: 10, triggerCondition: '同一项目三次安全文明检查各有一处隐患，均在限期内完成整改' },
  { warningType: 22, warningLevel: 50, triggerCondition: '投标文件存在一份过期人员证书' },
  { warningType: 22, warningLevel: 60, triggerCondition: '经劳动监察部门查实拖欠农民工工资' },
];

const severe = [
  { warningType: 23, warningLevel: 30, triggerCondition: '连续两个月供货及时率低于80%' },
  { warningType: 22, warningLevel: 60, triggerCondition: '经劳动监察部门查实拖欠农民工工资' },
];

/**
 * Picks suppliers by position, the first and the fourth. Reordering the list changes whose samples
 * these are, and with fewer than four suppliers the next line would fail on `worst.rating`.
 */
const [own, , , worst] = suppliers;
const others = suppliers.filter(supplier => supplier !== worst && supplier.rating === worst.rating);

/**
 * Returns supplier, project and category of a sample record. The supplier is the first one or the one with the worst
 * rating.
 */
function createSubject(index: number) {
  // Indexes 3, 7, 11 and so on use an inaccessible project. The others advance in steps of 7 and
  // wrap around at the end of the list.
  const project = index % 4 === 3 ? inaccessibleProjects[0] : projects[(index * 7) % projects.length];
  const category = categories[(index * 5) % categories.length];
  return {
    supplierCode: (index % 3 === 2 ? worst : own).supplierCode,
    organizationCode: project.organizationCode,
    organizationName: project.organizationName,
    projectCode: String(project.projectSysNo),
    projectName: project.projectName,
    categoryCode: category.code,
    categoryName: category.name,
  };
}

function createWarning(index: number, kind: (typeof kinds)[number]) {
  // Places warnings 2 to 119 days back in steps of 9 days. Index 5 gives 47 days, and index 14
  // starts again at 2.
  const time = getDateFromToday(-2 - (index % 14) * 9);
  return {
    id: 78_001 + index,
    ...createSubject(index),
    ...kind,
    warningLevelDesc: getLabel('WarningLevelEnum', kind.warningLevel),
    time,
    triggerDateDesc: time.slice(0, 10),
  };
}

/**
 * Indexes 2, 5, 8 and 11 belong to `worst`, the other ten to `own`.
 */
const ofTheTwo = Array.from({ length: 14 }, (_, index) => createWarning(index, kinds[index % kinds.length]));
/**
 * The additional warnings continue the index at 14, which keeps their ids distinct, starting at
 * 78015. Their `supplierCode` has to follow the spread to replace the one from `createSubject`.
 */
export const warnings = [
  ...ofTheTwo,
  ...others.map(({ supplierCode }, index) => ({
    ...createWarning(ofTheTwo.length + index, severe[index % severe.length]),
    supplierCode,
  })),
];

/** Ratings of suppliers. The newest three are in force and match the supplier's current rating. */
export const ratings = Array.from({ length: 9 }, (_, index) => {
  // Goes back 61 days per record, from 20 days ago to 508, so a higher index means an older
  // rating.
  const effectiveDate = getDateFromToday(-20 - index * 61);
  const isInForce = index < 3;
  const subject = createSubject(index);
  const now = getRatingName(subject.supplierCode === own.supplierCode ? own : worst);
  return {
    id: 79_001 + index,
    ...subject,
    taskCycleName: `${effectiveDate.slice(0, 4)}年${Number(effectiveDate.slice(5, 7)) > 6 ? '下' : '上'}半年评级`,
    levelName: isInForce ? now : ['白银', '青铜'][index % 2],
    appealStatus: isInForce ? 1 : 2,
    appealStatusName: isInForce ? '已生效' : '已失效',
    effectiveDate,
  };
});
