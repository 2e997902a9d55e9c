/*
 * Home card that puts the rating badge, the scores and the explanation of the levels together.
 * Pressing the header opens the sheet, which can't close itself: it calls onDismiss, and the state
 * held here changes.
 */
import { useState } from 'react';
import { HomeCard } from '../../home-cards/HomeCard';
import { HomeSectionHeader } from '../../home-cards/HomeSectionHeader';
import { LevelBadge } from './LevelBadge';
import { MyEvaluation } from './MyEvaluation';
import { RatingLevelSheet } from './RatingLevelSheet';
import { useRatingLevel } from './supplierRating';

export function HomeEvaluationCard() {
  // Undefined until a level has arrived, and also for a level that RatingLevelBadge doesn't list.
  // The header then gets no badge.
  const { levelIcon } = useRatingLevel();
  const [showsLevels, setShowsLevels] = useState(false);

  return (
    <HomeCard>
      <HomeSectionHeader
        title="我的评价"
        rightItem={levelIcon && <LevelBadge badge={levelIcon} />}
        onPress={() => setShowsLevels(true)}
      />
      <MyEvaluation />
      <RatingLevelSheet visible={showsLevels} onDismiss={() => setShowsLevels(false)} />
    </HomeCard>
  );
}
