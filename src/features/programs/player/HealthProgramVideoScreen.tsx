import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { ProgramScreen } from '../typed'
import { HealthProgramVideoPlayer } from './HealthProgramVideoPlayer'

export default function HealthProgramVideoScreen({ route }: ProgramScreen<'HealthProgramVideo'>) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  const close = useCloseScreen()
  const video = program?.presentation?.video
  if (!video) return <PendingPage queries={queries} mayBeGone />
  return (
    <HealthProgramScreenContainer program={program}>
      <HealthProgramVideoPlayer program={program} video={video} onClose={close} />
    </HealthProgramScreenContainer>
  )
}
