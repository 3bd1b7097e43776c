import {
  HORS_PARCOURS_DE_SOINS,
  PARCOURS_DE_SOINS_OTHER_DOCTOR,
  type Parcours,
} from '@/api-sdk/fr/enums/healthProfessionals'
import { Text } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useOpen, useT } from '../../../typed'
import { isHelpCenterV2Enabled } from '../../help/rules'
import {
  CARE_EVENT_DETAIL_HELP_LINK_COSTS,
  CARE_EVENT_DETAIL_HELP_LINK_SECU_RULES,
  helpPageOf,
} from './helpLinks'

interface Props {
  parcours: Parcours
  sector?: string
}

function warningOf({ parcours, sector }: Props) {
  if (sector === 'sector_3') return { text: 'first', link: CARE_EVENT_DETAIL_HELP_LINK_COSTS } as const
  const link = CARE_EVENT_DETAIL_HELP_LINK_SECU_RULES
  if (parcours === HORS_PARCOURS_DE_SOINS) return { text: 'second', link } as const
  return parcours === PARCOURS_DE_SOINS_OTHER_DOCTOR ? ({ text: 'third', link } as const) : undefined
}

export function EstimationWarnings(props: Props) {
  const t = useT()
  const open = useOpen()
  const { isEnabled } = useFeatureFlags()
  const warning = warningOf(props)
  if (!warning) return null
  const { name, slug } = helpPageOf(warning.link, isHelpCenterV2Enabled(isEnabled))
  return (
    <Text sx={{ padding: '$px16', borderRadius: '$px12', backgroundColor: 'warning100' }}>
      {t.rich(`app:estimationScreen.body.warnings.paragraph.${warning.text}`, {
        link: <InlineLink onPress={open(name, { slug })} />,
      })}
    </Text>
  )
}
