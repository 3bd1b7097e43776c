import { useState, type DragEvent } from 'react'
import type { DropzoneOptions } from 'react-dropzone'
import { useLatest } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import { useLoaded } from '@/foundation/useLoaded'
import { VStack } from '../../box/stacks'
import { Alert } from '../../feedback/Alert'
import { merge, type DeepPartial } from '../../theme/merge'
import { DropSign } from './DropSign'
import { addFiles } from './fileList'
import { FilesCollection } from './FilesCollection'
import { zoneTexts, type FileTexts } from './texts'

export interface FileInputZoneProps {
  /** Without it, each new file takes the place of the last. */
  allowMultipleFiles?: boolean
  errorMessage?: string
  disabled?: boolean
  /** Gets the whole list after each change. */
  onChange?: (files: File[]) => void
  /** In place of the usual words, one by one. */
  locales?: DeepPartial<FileTexts>
  showFilesPreview?: boolean
  /** Which files are taken, how large and how many. What is refused reaches only `onDrop`. */
  dropzoneOptions?: DropzoneOptions
}

/** Else the browser would open a file that is dropped on a resting zone, in place of the page. */
function refuse(event: DragEvent) {
  event.preventDefault()
  event.dataTransfer.dropEffect = 'none'
}

/** Files that are dropped or chosen, and their list. */
export function FileInputZone({
  allowMultipleFiles = false,
  errorMessage,
  disabled,
  onChange,
  locales,
  showFilesPreview,
  dropzoneOptions,
}: FileInputZoneProps) {
  const texts = merge(zoneTexts[useLanguage()], locales)
  const [files, setFiles] = useState<File[]>([])
  // Dropped files are read before they are reported, and the list may change meanwhile.
  const latest = useLatest(files)
  const loaded = useLoaded(() => import('./DropArea'))

  function change(list: File[]) {
    setFiles(list)
    onChange?.(list)
  }

  const number = allowMultipleFiles ? 'plural' : 'singular'
  const sign = { label: texts.label[number], or: texts.or, buttonLabel: texts.buttonLabel[number] }
  return (
    <VStack gap="$px8">
      {loaded && !disabled ? (
        <loaded.DropArea
          {...sign}
          allowMultipleFiles={allowMultipleFiles}
          options={dropzoneOptions}
          onFiles={(accepted) => {
            if (accepted.length) change(addFiles(latest.current, accepted, allowMultipleFiles))
          }}
        />
      ) : (
        <div role="group" aria-disabled={disabled} onDragOver={refuse}>
          <DropSign {...sign} disabled={disabled} />
        </div>
      )}
      {files.length > 0 && (
        <FilesCollection
          files={files}
          title={texts.filesListTitle}
          allowMultipleFiles={allowMultipleFiles}
          showFilePreview={showFilesPreview}
          onDelete={
            disabled ? undefined : (deleted) => change(latest.current.filter((file) => file !== deleted))
          }
        />
      )}
      {errorMessage ? <Alert variant="negative" title={errorMessage} /> : null}
    </VStack>
  )
}
FileInputZone.FilesCollection = FilesCollection
