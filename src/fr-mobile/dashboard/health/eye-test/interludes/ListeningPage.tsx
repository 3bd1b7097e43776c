import type { ReactNode } from 'react'
import { Box, Screen } from '@/design-system'
import { useAcuityContext } from '../context'
import { AudioRecordAnimation } from '../recording/MicrophonePulse'
import { useAnswer } from '../recording/useAnswer'

interface Answer {
  seconds: number
  /** Gets the recording's local address. */
  onRecorded(uri: string): void
}

function Listening({ seconds, onRecorded }: Answer) {
  const { fail } = useAcuityContext()
  useAnswer({ seconds, onRecorded, onFailed: fail })
  return <AudioRecordAnimation />
}

interface Props extends Answer {
  /** What the member reads. */
  optotype: ReactNode
  /** The phone listens once this is there to read. */
  isShown?: boolean
  /** Over the rest, for staff. */
  children?: ReactNode
}

/** Shows something to read, and records what the member says. Give each answer a page of its own, by a `key`. */
export function ListeningPage({ optotype, isShown = true, children, ...answer }: Props) {
  const { leave } = useAcuityContext()
  return (
    <>
      <Box sx={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
        {optotype}
      </Box>
      <Box sx={{ position: 'absolute', bottom: 50, width: '100%', height: 100, alignItems: 'center' }}>
        {isShown && <Listening {...answer} />}
      </Box>
      <Screen.Nav rightItem={<Screen.BackButton visual="Close" onPress={leave} />} />
      {children}
    </>
  )
}
