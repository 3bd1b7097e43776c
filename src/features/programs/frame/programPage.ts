import type { LoadScreen } from '@/shared/common-mobile/app/feature'

/** A page of a programme, whose look is drawn behind it. */
export const programPage = (load: LoadScreen) => ({ load, in: 'HealthProgramNavigator' })
