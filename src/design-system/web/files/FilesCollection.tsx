/*
 * Lists files by name and size, each with a preview and a delete button if wanted. It keeps no
 * list of its own: a press on the button hands the file to `onDelete`, and the row goes once the
 * caller passes a list without it.
 */
import { useCallback } from 'react'
import { useLanguage } from '@/foundation/texts'
import { Box } from '../../box/Box'
import { Collection } from '../../list/Collection'
import { IconButton } from '../buttons/IconButton'
import { fileKey, filesize } from './fileList'
import { deleteTexts } from './texts'

const covering = { height: '100%', backgroundSize: 'cover', backgroundPosition: 'center' }

/** Empty for a file that isn't a picture, or one that the browser can't draw. */
function FilePreview({ file }: { file: File }) {
  // React calls this with the element when it is mounted, and calls the returned function when it
  // goes. `useCallback` keeps it the same between renders, else each one would drop the address
  // and make another. Another `file` makes a new function, so the old address is released before
  // the new picture is set.
  const show = useCallback(
    (picture: HTMLDivElement) => {
      // The browser keeps the file reachable under this address until it is revoked.
      const address = URL.createObjectURL(file)
      picture.style.backgroundImage = `url(${address})`
      return () => URL.revokeObjectURL(address)
    },
    [file],
  )
  return (
    <Box
      sx={{
        width: 40,
        height: 40,
        borderRadius: '$px16',
        borderWidth: '$px1',
        borderColor: '$grey200',
        overflow: 'hidden',
      }}
    >
      {file.type.startsWith('image/') && <div ref={show} style={covering} />}
    </Box>
  )
}

export interface FilesCollectionProps {
  /**
   * No two may share a `fileKey`, which is the React key of the rows. `addFiles` sees to that.
   */
  files: File[]
  onDelete?: (file: File) => void
  title?: string
  allowMultipleFiles?: boolean
  showFilePreview?: boolean
}

export function FilesCollection({
  files,
  onDelete,
  title = '',
  allowMultipleFiles = false,
  showFilePreview = true,
}: FilesCollectionProps) {
  const language = useLanguage()
  return (
    <Collection>
      {title ? <Collection.Header title={title} label={allowMultipleFiles && `(${files.length})`} /> : null}
      {files.map((file) => (
        <Collection.Item
          key={fileKey(file)}
          title={file.name}
          description={filesize(file.size, language)}
          leftSection={showFilePreview && <FilePreview file={file} />}
          rightSection={
            onDelete && (
              <IconButton
                icon="Trash"
                variant="danger-secondary"
                label={`${deleteTexts[language]}, ${file.name}`}
                onClick={() => onDelete(file)}
              />
            )
          }
        />
      ))}
    </Collection>
  )
}
