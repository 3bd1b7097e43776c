import { programCards } from './cards/feature'
import { programFrame } from './frame/feature'
import { programPlayer } from './player/feature'
import { programSurvey } from './survey/feature'
import { healthSurvey } from './survey/stand-alone/feature'
import { programTask } from './task/feature'
import { programTexts } from './program/feature'
import { programReminders } from './reminders/feature'
import { programPath } from './path/feature'
import { programCoach } from './coach/feature'
import { programDayEnd } from './day-end/feature'
import { programReward } from './reward/feature'
import { programWriting } from './writing/feature'

/** All that a country with health programmes mounts. The first page of a programme's stack is its presentation. */
export const programFeatures = [
  programTexts,
  programFrame,
  programSurvey,
  healthSurvey,
  programTask,
  programPlayer,
  programCards,
  programReminders,
  programPath,
  programCoach,
  programDayEnd,
  programReward,
  programWriting,
] as const
