import type { ComponentType } from 'react'
import { DatoCardBase } from './bases/DatoCardBase'
import type { ForYouCardProps } from './bases/ForYouCardProps'
import { RichCard } from './bases/RichCard'
import { BillingRecoveryCard } from './kinds/BillingRecoveryCard'
import { BirthdayCard } from './kinds/BirthdayCard'
import { ContactLensesCard, EyewearJourneyCard } from './kinds/StoreCard'
import { PreventionAssessmentRecommendationCard } from './kinds/PreventionAssessmentRecommendationCard'
import { PreventionForYouCard } from './kinds/PreventionForYouCard'
import { ProactiveCareNotificationForYouCard } from './kinds/ProactiveCareNotificationForYouCard'
import { ShopNutritionCard } from './kinds/ShopNutritionCard'
import { StandaloneVideoCard } from './kinds/StandaloneVideoCard'
import { ErrorCard, InfoCard, SuccessCard, WarningCard } from './kinds/StandardCard'
import { TherapyJourneyCard } from './kinds/TherapyJourneyCard'
import { WalkingChallengeCard } from './kinds/WalkingChallengeCard'
import { WomanHealthCard } from './kinds/WomanHealthCard'

/** By the style that the server gives an item. An item of any other style isn't shown. */
export const CardComponents: Partial<Record<string, ComponentType<ForYouCardProps>>> = {
  default: RichCard,
  dato: DatoCardBase,
  birthday: BirthdayCard,
  standalone_video: StandaloneVideoCard,
  therapy_journey: TherapyJourneyCard,
  woman_health: WomanHealthCard,
  contact_lenses: ContactLensesCard,
  eyewear_journey: EyewearJourneyCard,
  shop_nutrition: ShopNutritionCard,
  walking_challenge: WalkingChallengeCard,
  prevention_assessment: PreventionForYouCard,
  prevention_assessment_recommendation: PreventionAssessmentRecommendationCard,
  proactive_care_notification: ProactiveCareNotificationForYouCard,
  info: InfoCard,
  error: ErrorCard,
  warning: WarningCard,
  success: SuccessCard,
  billing_recovery: BillingRecoveryCard,
}
