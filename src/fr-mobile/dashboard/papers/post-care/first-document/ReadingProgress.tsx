/*
 * Shows what happens while the first document is read. With several pages, a bar follows the
 * joining until `progress` reaches 1; then two further lines appear on timers of their own. A
 * single page has nothing to join and begins with the timed lines.
 */
import { useEffect, useState } from 'react'
import { Box, HStack, Icon, Loader, MotionView, ProgressBar, Text, VStack } from '@/design-system'
import { useT } from '../../../../typed'

/**
 * In milliseconds, and also taken off the first timer below, so that the tick has faded in by the
 * time the second line appears.
 */
const FADE = 400
const fadeIn = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: FADE }

function Line({ label, isDone }: { label: string; isDone?: boolean }) {
  return (
    <MotionView style={fadeIn}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Box aria-hidden sx={{ width: 24 }}>
          {isDone ? (
            <MotionView style={fadeIn}>
              <Icon visual="Check" size="size24" color="positive700" />
            </MotionView>
          ) : (
            <Loader size="sm" color="brand" />
          )}
        </Box>
        <Text sx={{ flex: 1 }}>{label}</Text>
      </HStack>
    </MotionView>
  )
}

/** The server reports no progress: these lines follow the clock. */
function FakeDisplayedInformations() {
  const t = useT()
  const [stage, setStage] = useState(0)
  useEffect(() => {
    // From 1000 to 3500 ms. With 1000, the first line is ticked at 600 and the second one comes at
    // 1000.
    const wait = 1000 + Math.floor(Math.random() * 2501)
    const timers = [wait - FADE, wait].map((time, index) => setTimeout(() => setStage(index + 1), time))
    return () => timers.forEach(clearTimeout)
  }, [])
  return (
    <>
      <Line label={t('frShared:postCareActionsScreenV2.fakeInfos.first')} isDone={stage > 0} />
      {stage > 1 && <Line label={t('frShared:postCareActionsScreenV2.fakeInfos.second')} />}
    </>
  )
}

export function ReadingProgress({ pageCount, progress }: { pageCount: number; progress: number }) {
  const t = useT()
  const joining = t('frShared:postCareActionsScreenV2.home.joining', { pageCount })
  // With one page this holds from the start, whatever the progress.
  const isJoined = pageCount === 1 || progress === 1
  return (
    <VStack role="status" gap="$px16">
      {pageCount > 1 && <Line label={joining} isDone={isJoined} />}
      {isJoined ? <FakeDisplayedInformations /> : <ProgressBar progress={progress} aria-label={joining} />}
    </VStack>
  )
}
