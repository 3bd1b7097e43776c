import type { IconProps } from '@/design-system'
import type { BeTextKey } from '../../typed'

interface Content extends Pick<IconProps, 'visual' | 'variant'> {
  titleKey: BeTextKey
  subtitleKey?: BeTextKey
}

/** In the order in which they are offered. The server also knows "other". */
const contents = {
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
} satisfies Record<string, Content>

export type DeclarableType = keyof typeof contents
export const TYPE_CONTENTS: Record<DeclarableType, Content> = contents
export const DECLARABLE_TYPES = Object.keys(contents) as DeclarableType[]

/** Nothing for a kind that the app doesn't offer. */
export function getHospitalizationDeclarationTypeContent(kind: string | undefined) {
  const known = DECLARABLE_TYPES.find((type) => type === kind)
  return known && TYPE_CONTENTS[known]
}
