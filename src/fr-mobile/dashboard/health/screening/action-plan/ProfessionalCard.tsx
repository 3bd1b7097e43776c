import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Card, HStack, Text, VStack } from '@/design-system'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { Portrait } from '@/shared/clinic/team/Portrait'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { useT } from '../../../../typed'
import { useSurveyTexts } from '../survey/lifestyleSurvey'
import { SCORED_CATEGORIES } from '../survey/scoredCategories'
import type { ScoredCategoryId } from '../survey/types'

interface Props {
  professional: MedicalAdmin
  category: ScoredCategoryId
}

/** Who will write to the member, and what for. */
export function ProfessionalCard({ professional, category }: Props) {
  const t = useT()
  const clinicT = useClinicT()
  const textOf = useSurveyTexts()
  const name = getMedicalAdminName(professional, clinicT)
  return (
    <Card>
      <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
        <Portrait medicalAdmin={professional} size="size60" />
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <Text weight="medium" color="grey900">
            {name}
          </Text>
          <Text size="size14" color="grey700">
            {getMedicalAdminSpecialty(professional, clinicT)}
          </Text>
          <Text color="grey800">{textOf(SCORED_CATEGORIES[category].goal)}</Text>
          <Text size="size14" color="grey700">
            {t('app:lifestyleScreeningActionPlanScreen.willWrite', { name })}
          </Text>
        </VStack>
      </HStack>
    </Card>
  )
}
