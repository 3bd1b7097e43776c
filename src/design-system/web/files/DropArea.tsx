/*
 * Takes files that are dropped on the zone or chosen in the browser's dialog, by way of
 * react-dropzone. The accepted ones go to `onFiles` first, then the caller's own `onDrop` gets the
 * full result, refusals included.
 */
import { useDropzone, type DropzoneOptions } from 'react-dropzone'
import { DropSign, type DropSignProps } from './DropSign'

interface DropAreaProps extends Pick<DropSignProps, 'label' | 'or' | 'buttonLabel'> {
  allowMultipleFiles: boolean
  options?: DropzoneOptions
  onFiles: (accepted: File[]) => void
}

export function DropArea({ allowMultipleFiles, options, onFiles, ...sign }: DropAreaProps) {
  // The caller's options go in first, so `noClick` holds whatever they say: a click beside the
  // button opens no dialog.
  const { getRootProps, getInputProps, isDragActive, open } = useDropzone({
    ...options,
    noClick: true,
    // Replaces the `onDrop` spread in with the options, and so has to call it itself.
    onDrop(accepted, refused, event) {
      onFiles(accepted)
      options?.onDrop?.(accepted, refused, event)
    },
  })
  return (
    <div {...getRootProps({ tabIndex: -1 })}>
      <input
        {...getInputProps({
          'aria-label': sign.label,
          // A drop of several on a field for one is no mistake, but the dialog needn't offer it.
          ...(!allowMultipleFiles && { multiple: false }),
        })}
      />
      <DropSign {...sign} isDragging={isDragActive} onChoose={open} />
    </div>
  )
}
