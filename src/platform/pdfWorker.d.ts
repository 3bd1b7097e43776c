// Loaded for what it leaves in the page; the package gives it no types.
declare module 'pdfjs-dist/legacy/build/pdf.worker.mjs'
