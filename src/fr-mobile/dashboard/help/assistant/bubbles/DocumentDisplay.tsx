/*
 * Draws a tile for one file, whether already sent or still being attached. The kind of the file
 * and what useDisplayUri reports about it together pick the picture or the icon. The remove button
 * lies beside the clipped tile, not in it, because the hidden overflow would cut off the part that
 * reaches past the corner.
 */
import type { ViewStyle } from 'react-native'
import { Image } from '@/platform/Image'
import type { NamedFile } from '@/platform/files'
import { Box, colors, Icon, PressArea } from '@/design-system'
import { parseMimeType } from '@/foundation/files'
import { useDisplayUri } from '@/shared/common-mobile/pictures/useDisplayUri'
import { useT } from '../../../../typed'

interface Props {
  file: NamedFile
  /** Its size and corners. */
  style?: ViewStyle
  /** For a file that hasn't left yet. */
  removeFile?(): void
}

/**
 * Used when no style is passed; ChatBubble passes what tileOf works out from the number of files.
 */
const ofField: ViewStyle = { width: 68, height: 76, borderRadius: 12 }

/** One attached file: the picture itself, or a page that stands for any other kind. */
export function DocumentDisplay({ file, style = ofField, removeFile }: Props) {
  const t = useT()
  const { uri, isMissing } = useDisplayUri(file.fileUri)
  // An empty or absent mimeType falls back on the file name. So "image/png" draws the picture and
  // "application/pdf" the icon, which also serves a kind that stays unknown and a picture whose
  // file is missing.
  const isPicture = (file.mimeType || parseMimeType(file.fileName))?.startsWith('image/') && !isMissing
  return (
    <Box>
      <Box
        role="img"
        accessible
        aria-label={file.fileName}
        style={style}
        sx={{
          overflow: 'hidden',
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 1,
          borderColor: 'grey200',
          backgroundColor: 'white',
        }}
      >
        {isPicture ? (
          <Image
            source={uri}
            cachePolicy="none"
            accessibilityLabel=""
            contentFit="cover"
            style={{ width: '100%', height: '100%', backgroundColor: colors.grey100 }}
          />
        ) : (
          <Icon visual="Document" size="size48" color="grey300" />
        )}
      </Box>
      {removeFile && (
        <PressArea
          aria-label={t('commonMobile:asyncContactForm.detach', { name: file.fileName })}
          onPress={removeFile}
          sx={{ position: 'absolute', top: -10, right: -10, padding: '$px12' }}
        >
          <Box
            sx={{
              width: 20,
              height: 20,
              alignItems: 'center',
              justifyContent: 'center',
              borderRadius: 10,
              backgroundColor: 'white',
              shadowPreset: 'sm',
            }}
          >
            <Icon visual="Close" size="size12" />
          </Box>
        </PressArea>
      )}
    </Box>
  )
}
