/*
 * Decides what stands in the place of the day's calories: placeholders, a failure with a retry, or
 * one of two calorie cards. The day's intake is turned into energy, leading figure and macros
 * here, and handed down through `DayIntakeContext`.
 */
import type { HomeDashboard } from '@velmora/client';
import { useState } from 'react';
import { Animated } from 'react-native';
import { CardPlace } from '../CardPlace';
import { CalorieBones, MicrosBones } from '../HomeLoading';
import { HomeMicrosSection } from '../lazyParts';
import { useShownDay } from '../shownDay';
import { DayIntakeContext } from './dayIntake';
import { DayNotLoaded } from './DayNotLoaded';
import { HomeCalorieCard } from './HomeCalorieCard';
import { HomeWellnessCalorieCard } from './HomeWellnessCalorieCard';
import { energyOf, leadingEnergy, macrosOf } from './intakeModel';

interface HomeDayCardProps {
  userId: string;
  wellness: boolean;
  opacity: Animated.Value;
  onOpenTargets: (date: string, day: HomeDashboard) => void;
}

/** What was eaten on the day, or what stands there until that is known. */
export function HomeDayCard({ userId, wellness, opacity, onOpenTargets }: HomeDayCardProps) {
  const { date, day, error, reload } = useShownDay();
  // Kept above both cards, so that the choice outlasts a change of day or of card. The
  // micronutrients are mounted only while it is true.
  const [nutritionExpanded, setNutritionExpanded] = useState(false);
  if (!day) {
    // An error counts only without a day; one already loaded stays in view when a reload fails.
    return error ? (
      <DayNotLoaded error={error} onRetry={() => void reload()} />
    ) : (
      <CalorieBones wellness={wellness} />
    );
  }
  const CalorieCard = wellness ? HomeWellnessCalorieCard : HomeCalorieCard;
  // Binds the date and the day of this render, so the two belong together.
  const openTargets = () => onOpenTargets(date, day);
  const energy = energyOf(day.intakeData);
  return (
    <DayIntakeContext
      value={{ energy, leading: leadingEnergy(energy), macros: macrosOf(day.intakeData), openTargets }}
    >
      <Animated.View style={{ opacity }}>
        <CalorieCard
          nutritionExpanded={nutritionExpanded}
          onToggleNutrition={() => setNutritionExpanded(!nutritionExpanded)}
          micros={
            nutritionExpanded ? (
              <CardPlace fallback={<MicrosBones />}>
                <HomeMicrosSection day={day} userId={userId} onManage={openTargets} />
              </CardPlace>
            ) : null
          }
        />
      </Animated.View>
    </DayIntakeContext>
  );
}
