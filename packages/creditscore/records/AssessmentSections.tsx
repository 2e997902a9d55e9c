/*
 * Maps section names to components and renders the requested ones in the order of `show`. Callers
 * can therefore write conditions inline, such as `isAppealed && 'appeal'`, and all sections
 * receive the same details. A name may occur only once per call, because it is also the React key.
 */
import type { ReactElement } from 'react';
import { AppealInfoSection } from './AppealInfoSection';
import { type AssessDetailSectionProps, BasicInfoSection } from './BasicInfoSection';
import { ConfirmationInfoSection } from './ConfirmationInfoSection';
import { CreditBehaviourSection } from './CreditBehaviourSection';
import { InitiatorInfoSection } from './InitiatorInfoSection';
import { ScoreDetailSection } from './ScoreDetailSection';

/**
 * `satisfies` checks each component's props but keeps the literal keys, from which the type of
 * `show` is derived.
 */
const sections = {
  basics: BasicInfoSection,
  score: ScoreDetailSection,
  behaviours: CreditBehaviourSection,
  initiator: InitiatorInfoSection,
  bonusDecision: ConfirmationInfoSection,
  appeal: AppealInfoSection,
  appealDecision: props => <ConfirmationInfoSection isAppeal {...props} />,
} satisfies Record<string, (props: AssessDetailSectionProps) => ReactElement | null | undefined>;

type AssessmentSectionsProps = AssessDetailSectionProps & {
  /** Names of the sections to show, from top to bottom. False values are skipped. */
  show: (keyof typeof sections | false | undefined)[];
};

/** Read-only sections with the details of an assessment. */
export const AssessmentSections = ({ show, ...props }: AssessmentSectionsProps) =>
  show.map(name => {
    if (!name) return null;
    const Section = sections[name];
    return <Section key={name} {...props} />;
  });
