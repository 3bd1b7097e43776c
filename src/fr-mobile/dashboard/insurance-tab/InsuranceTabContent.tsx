import { useIsFocused } from '@react-navigation/native'
import { useRef } from 'react'
import { Box, scrollToOffset, TabList, useReducedMotion, useScreenContext } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type Open } from '../../typed'
import { usePresentNPSSurveyModal } from '../help/survey/usePresentNPSSurveyModal'
import { InsuranceActions } from './InsuranceActions'
import { KivoPaymentCardSummary } from './KivoPaymentCardSummary'
import { TeletransmissionNotice } from './TeletransmissionNotice'
import { usePaymentCard } from './paymentCard'
import { SUB_TABS, type InsuranceTabSubTab } from './segment'
import { SegmentList } from './SegmentList'
import { useCareEvents } from './useCareEvents'
import { useDocuments } from './useDocuments'
import { usePrevoyanceEvents } from './usePrevoyanceEvents'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useWireTransfers } from './useWireTransfers'

const trackedAs = {
  careEvents: 'show_all_cares_view',
  documents: 'show_documents_view',
  wireTransfers: 'show_wire_transfer_view',
  prevoyance: 'show_prevoyance_events',
}

interface Props {
  open: Open
  subTab: InsuranceTabSubTab
  onSelect(subTab: InsuranceTabSubTab): void
  highlightDocumentGroupId?: number
}

export function InsuranceTabContent({ open, subTab, onSelect, highlightDocumentGroupId }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const card = usePaymentCard()
  const segments = {
    careEvents: useCareEvents(open, highlightDocumentGroupId),
    documents: useDocuments(),
    wireTransfers: useWireTransfers(open),
    prevoyance: usePrevoyanceEvents(open),
  }
  const isLoading = Object.values(segments).some(({ state }) => state === 'loading')
  usePresentNPSSurveyModal(useIsFocused() && !isLoading)
  const refresh = useRefresh('home_tab', [...Object.values(segments), card])

  const { scrollRef, measures } = useScreenContext()
  const isStill = useReducedMotion()
  const tabsOffset = useRef(0)

  function selectTab(name: InsuranceTabSubTab) {
    trackEvent({ name: 'button_clicked', properties: { name: trackedAs[name] } })
    onSelect(name)
    if (measures.get().scrollOffset > tabsOffset.current)
      scrollToOffset(scrollRef, tabsOffset.current, !isStill)
  }

  const header = (
    <>
      <Box
        onLayout={({ nativeEvent }) => (tabsOffset.current = nativeEvent.layout.height)}
        sx={{ gap: '$px8', paddingHorizontal: '$px16', paddingBottom: '$px12' }}
      >
        <InsuranceActions open={open} />
        {card.info || card.isError || card.isPending ? (
          <KivoPaymentCardSummary info={card.info} isLoading={card.isPending} onPress={open('KivoCards')} />
        ) : null}
        <TeletransmissionNotice open={open} />
      </Box>
      <TabList
        aria-label={t('app:insuranceTabScreen.title')}
        items={SUB_TABS.map((name) => ({ name, title: t(`app:insuranceTabScreen.segment.${name}`) }))}
        selectedIndex={SUB_TABS.indexOf(subTab)}
        onPress={(_, { name }) => selectTab(name)}
        contentContainerStyle={{ paddingHorizontal: 4 }}
      />
    </>
  )
  return <SegmentList name={subTab} segment={segments[subTab]} {...{ header, open }} {...refresh} />
}
