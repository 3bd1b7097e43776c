import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { getConfig, useFrConfig } from '../../../../config'
import { useT } from '../../../../typed'

/** The same for the whole run, so that the page loads once. */
const RUN = String(Math.floor(Math.random() * 10))

/** The pages that put a frame on the member's face: the one for the app, and the one for a browser. */
export function useVTOLinks(
  frame: EyewearFrame | undefined,
  withFaceIndicator = true,
  withFaceIndicatorMessage = true,
) {
  const t = useT()
  const config = useFrConfig()
  const isBeta = useFeatureFlags().isEnabled('eyewear_vto_beta')
  // A developer's own server has no such pages.
  const { WEB_HOST } = ['custom', 'dev'].includes(config.env) ? getConfig('stage') : config

  const address = (page: string, values: Record<string, string>) =>
    `${WEB_HOST}/eyewear/${page}?${new URLSearchParams(values)}`
  const indicator = {
    faceIndicator: String(withFaceIndicator),
    faceIndicatorMessage: withFaceIndicatorMessage ? t('eyewear:vtoWidget.faceIndicatorMessage') : '',
  }
  return {
    webviewURL: address(isBeta ? 'vto-beta.html' : 'vto.html', { ...indicator, log: 'false', r: RUN }),
    fallbackURL: address('mobile-vto', {
      frameId: String(frame?.id ?? ''),
      vtoId: frame?.vtoId ?? '',
      clipOnVtoId: frame?.clipOnVtoId ?? '',
      ...indicator,
      r: RUN,
    }),
  }
}
