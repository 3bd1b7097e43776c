import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import type { TextBlock, TextRecognition } from '@/platform/textRecognition'
import { TextScanCamera } from '@/shared/common-mobile/text-scan/TextScanCamera'
import { useT } from '../../../typed'
import { steadyCardReader, type ScannedCard } from './cardReading'

interface Props {
  reader: TextRecognition
  /** Leaves the names out. */
  matchSSNOnly?: boolean
  onScanSuccess(card: ScannedCard): void
  onUnavailable(): void
}

/** The camera, with an outline in which the carte Vitale fits. */
export function SSNScan({ reader, matchSSNOnly, onScanSuccess, onUnavailable }: Props) {
  const t = useT()
  const report = useLatest(onScanSuccess)
  const read = useRef<(blocks: TextBlock[]) => void>(null)
  // Whoever comes back may scan another card.
  useFocusEffect(
    useCallback(() => {
      read.current = steadyCardReader((card) => report.current(card), { matchSSNOnly })
    }, [report, matchSSNOnly]),
  )
  const onBlocks = useCallback((blocks: TextBlock[]) => read.current?.(blocks), [])

  return (
    <TextScanCamera
      {...{ reader, onBlocks, onUnavailable }}
      style={styles.camera}
      outline={styles.outline}
      refused={{
        message: t('onboarding:onboardingSSNScanScreen.refused'),
        buttonLabel: t('app:notAuthorizedView.cta'),
      }}
    />
  )
}

const styles = StyleSheet.create({
  camera: { flex: 1 },
  outline: {
    marginHorizontal: '2.5%',
    aspectRatio: 1.586, // of every card in a wallet
    borderRadius: 12,
    backgroundColor: '#ffffff55',
  },
})
