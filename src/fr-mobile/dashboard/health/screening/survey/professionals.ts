// Who of the clinic writes to the member about a category.
import { useCallback, useState } from 'react'
import { useCreateProactiveMedicalConversationMutation } from '@/api-sdk/clinic/conversations'
import { ProactiveMedicalConversationSource } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { KivoFrApps, listedSoFar } from '@/api-sdk/core'
import { useLanguage } from '@/foundation/texts'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useT } from '../../../../typed'
import { useBabyFirstName } from './babyFirstName'
import { SCORED_CATEGORIES } from './scoredCategories'
import { fillStarters } from './starters'
import type { ScoredCategoryId } from './types'

/** What the clinic tells of the conversations that follow from a screening. */
export const TRACKING_REF = 'prevention_assessment'

/** With their professions in the member's language. */
export const useProfessionalsQuery = () =>
  useMedicalAdminsQuery({ app: KivoFrApps.KivoInsurance, locale: useLanguage() })

/** The one with this id, once the team has loaded. */
export function useHealthProfessional(id: string | undefined) {
  const team = useProfessionalsQuery()
  return { team, professional: team.data?.find((one) => one.id === id) }
}

/**
 * Gives the function that finds who of the clinic writes about a category: always the same on one screen. Nobody until
 * the team has loaded.
 */
export function useGetHealthProfessionalForCategory() {
  const [draw] = useState(Math.random)
  const { data } = useProfessionalsQuery()
  const { getMetadata } = useFeatureFlags()
  return useCallback(
    (category: ScoredCategoryId): MedicalAdmin | undefined => {
      const { topic, specialty } = SCORED_CATEGORIES[category]
      const disabled: unknown = getMetadata('lifestyle_screening')?.disabledSpecialties
      if (Array.isArray(disabled) && disabled.includes(specialty)) return undefined
      const able = listedSoFar(data).filter((one) =>
        one.answersToProactiveConversationTopics?.includes(topic),
      )
      return able[Math.floor(draw * able.length)]
    },
    [data, draw, getMetadata],
  )
}

/**
 * Gives the function that opens a conversation in which the professional writes first. It gives the conversation's
 * id. Ask for the clinic's consent before.
 */
export function useCreateProactiveConversationWithHealthProfessional() {
  const t = useT()
  const clinicT = useClinicT()
  const babyFirstName = useBabyFirstName()
  const { mutateAsync } = useCreateProactiveMedicalConversationMutation()
  return async (professional: MedicalAdmin, category: ScoredCategoryId) => {
    const { topic, specialty, conversationStarters } = SCORED_CATEGORIES[category]
    const starterMessages = fillStarters(
      conversationStarters.map((starter) => t(starter)),
      {
        NAME: getMedicalAdminName(professional, clinicT),
        SPECIALTY: getMedicalAdminSpecialty(professional, clinicT),
        BABY_FIRST_NAME: babyFirstName,
      },
    )
    const { id } = await mutateAsync({
      postData: {
        source: ProactiveMedicalConversationSource.PreventionAssessment,
        medicalAdminId: professional.id,
        specialty,
        topic,
        trackingRef: TRACKING_REF,
        starterMessages,
        delayed: true,
      },
    })
    return id
  }
}
