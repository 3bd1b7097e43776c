/*
 * Fills the wait for a search with placeholder rows and a tip that changes at a steady pace. The
 * pace, the fade and the longest text allowed come from the search config, and the tips from a
 * query in the current language.
 */
import { useReducer } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { useGetHealthyTipsQuery, useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { MotionView, Text, VStack } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../../typed'

/** Clinics can take their time to tell their slots, so there is a tip to read meanwhile. */
export function SearchLoading() {
  const t = useT()
  const { healthyTipsDurationSeconds, healthyTipsFadingTimeMillis, healthyTipsMaxLength } =
    useSearchDoctorConfig().data
  const { data } = useGetHealthyTipsQuery({ lang: useLanguage() })
  const tips = listedSoFar(data).filter(({ text }) => text.length <= healthyTipsMaxLength)
  const [turn, nextTurn] = useReducer((count: number) => count + 1, 0)
  useInterval(nextTurn, healthyTipsDurationSeconds * 1000)
  // The count only grows, and the remainder brings it round: with 3 tips, turn 4 shows the one at
  // index 1. Without tips the index is NaN and the text stays undefined. The text is also the key
  // of the view below, so a new tip mounts a new view and fades in again.
  const tip = tips[turn % tips.length]?.text
  return (
    <VStack gap="$px16" sx={{ padding: '$px16' }}>
      <LoadingRows rows={4} picture={40} />
      <Text weight="medium" textAlign="center">
        {t('app:doctorsList.searching')}
      </Text>
      <MotionView
        key={tip}
        style={{
          minHeight: 96,
          animationName: { from: { opacity: 0 } },
          animationDuration: healthyTipsFadingTimeMillis,
        }}
      >
        <Text color="grey700" textAlign="center">
          {tip}
        </Text>
      </MotionView>
    </VStack>
  )
}
