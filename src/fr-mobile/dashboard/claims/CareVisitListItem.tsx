import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BaseText, colors, Icon, ListItem, type ListItemOptionProps } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { formatCareDay, summarizePayment } from './careEventStatus'
import { getIcon } from './careIcons'
import { getCareTitle } from '../../policy/careLabels'
import { CareTitle } from './CareTitle'
import { getCareEventsRequiringAttention, getCareVisitLabelAndEmoji, type CareVisit } from './careVisitRules'
import { areRowPropsEqual, getNameToShow, type Beneficiaries } from './rowProps'
import type { ClaimFlags } from './useClaimFlags'

/** What the visit's own screen is opened with. */
export interface CareVisitDetails {
  careEvents: CareVisit
  label: string
  emoji: string
}

interface CareVisitListItemProps {
  /** The first gives the day and the person. */
  careEvents: CareVisit
  flags: ClaimFlags
  beneficiaries?: Beneficiaries
  onCareVisitPress: (visit: CareVisitDetails) => void
}

const WARNING: ListItemOptionProps = {
  type: 'colored_tag',
  color: 'warning',
  icon: 'TriangularExclamationMark',
}

export const CareVisitListItem = memo(function CareVisitListItem({
  careEvents,
  flags,
  beneficiaries,
  onCareVisitPress,
}: CareVisitListItemProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { label, emoji } = getCareVisitLabelAndEmoji(careEvents)
  const title = getCareTitle(label, t)
  const amount = getCareEventsRequiringAttention(careEvents, flags).length

  function openCareVisitDetails() {
    trackEvent({ name: 'link_clicked', properties: { name: 'open_care_visit' } })
    onCareVisitPress({ careEvents, label: title, emoji })
  }

  return (
    <ListItem
      title={<CareTitle title={title} aside={formatCareDay(careEvents[0].careDate)} />}
      subtitleView={
        <BaseText size="size14" color={amount ? 'warning700HighContrast' : 'grey700'}>
          {amount
            ? t('frShared:careVisitListItem.subtitle.needAttention', { amount, count: amount })
            : summarizePayment(careEvents, flags, t)}
        </BaseText>
      }
      subtitle2={getNameToShow(careEvents[0], beneficiaries)}
      decorProps={{ type: 'custom', component: <CountedIcon emoji={emoji} count={careEvents.length} /> }}
      optionProps={amount ? WARNING : undefined}
      onPress={openCareVisitDetails}
    />
  )
}, areRowPropsEqual)

function CountedIcon({ emoji, count }: { emoji: string; count: number }) {
  return (
    <View aria-hidden>
      <Icon visual={getIcon(emoji)} size="size32" />
      <BaseText size="size12" weight="medium" color="white" align="center" style={styles.badge}>
        {count}
      </BaseText>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: -4,
    bottom: -6,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: colors.grey800,
  },
})
