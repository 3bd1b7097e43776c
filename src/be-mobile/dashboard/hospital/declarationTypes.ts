import type { IconProps } from '@/design-system'
import type { BeTextKey } from '../../typed'

/** In the order in which they are offered. The server also knows "other". */
export const DECLARABLE_TYPES = [
  'child_birth',
  'disease',
  'examination',
  'accident',
  'fertility_treatment',
  'sterilization',
] as const
export type DeclarableType = (typeof DECLARABLE_TYPES)[number]

interface Content extends Pick<IconProps, 'visual' | 'variant'> {
  titleKey: BeTextKey
  subtitleKey?: BeTextKey
}

export const TYPE_CONTENTS: Record<DeclarableType, Content> = {
  child_birth: {
    visual: 'BabyBottle',
    variant: 'green-to-blue',
    titleKey: 'app:hospitalHomeChildbirthButton',
  },
  disease: {
    visual: 'Seringe',
    variant: 'orange-to-purple',
    titleKey: 'app:hospitalHomeDiseasesButton',
    subtitleKey: 'app:hospitalHomeDiseasesSubtext',
  },
  examination: {
    visual: 'Microscope',
    variant: 'pink-to-blue',
    titleKey: 'app:hospitalHomeExaminationButton',
    subtitleKey: 'app:hospitalHomeExaminationSubtext',
  },
  accident: {
    visual: 'Bandaid',
    variant: 'pink-to-blue',
    titleKey: 'app:hospitalHomeAccidentButton',
    subtitleKey: 'app:hospitalHomeAccidentSubtext',
  },
  fertility_treatment: {
    visual: 'Children',
    variant: 'pink-to-blue',
    titleKey: 'app:hospitalHomeFertilityTreatmentButton',
  },
  sterilization: {
    visual: 'Close',
    variant: 'pink-to-blue',
    titleKey: 'app:hospitalHomeSterilizationButton',
  },
}

/** Nothing for a kind that the app doesn't offer. */
export function getHospitalizationDeclarationTypeContent(kind: string | undefined) {
  const known = DECLARABLE_TYPES.find((type) => type === kind)
  return known && TYPE_CONTENTS[known]
}
