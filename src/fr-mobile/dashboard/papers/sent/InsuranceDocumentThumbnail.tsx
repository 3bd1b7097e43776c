import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Path, Svg } from '@/platform/Svg'
import { search, url, useRawApi } from '@/api-sdk/core'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { colors, sizes } from '@/design-system'
import { SecuredFastImage } from '@/shared/common-mobile/pictures/SecuredFastImage'

interface Props {
  document: Pick<InsuranceDocumentPublic, 'id' | 'thumbnailKeys'>
  style?: StyleProp<ViewStyle>
}

export function InsuranceDocumentThumbnail({ document, style }: Props) {
  const { apiHost } = useRawApi()
  const key = document.thumbnailKeys?.small240
  const uri =
    apiHost + search(url`/insurance_documents/${document.id}/thumbnail`, { thumbnail_key: key }).text
  // The key keeps a recycled row from taking over another document's failure or proportions.
  return <View style={[styles.box, style]}>{key ? <Picture key={uri} uri={uri} /> : <Drawing />}</View>
}

function Picture({ uri }: { uri: string }) {
  const [aspectRatio, setAspectRatio] = useState(0.75)
  const [hasFailed, setHasFailed] = useState(false)
  if (hasFailed) return <Drawing />
  return (
    <SecuredFastImage
      uri={uri}
      style={[styles.picture, { aspectRatio }]}
      onLoad={(width, height) => height && setAspectRatio(width / height)}
      onError={() => setHasFailed(true)}
    />
  )
}

const Drawing = () => (
  <Svg aria-hidden width="90%" height="90%" viewBox="0 0 40 40" strokeWidth={1.5} strokeLinecap="round">
    <Path
      d="M9 1h16l9 9v26a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V4a3 3 0 0 1 3-3z"
      fill={colors.grey50}
      stroke={colors.grey300}
    />
    <Path d="M13 18h14M13 24h14M13 30h8" stroke={colors.grey400} />
  </Svg>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  picture: {
    width: '100%',
    maxHeight: '100%',
    ...sizes.borderRadius.size4,
    borderWidth: 1,
    borderColor: colors.grey300,
  },
})
