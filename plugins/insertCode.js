const { CodeGenerator } = require('expo/config-plugins')

/**
 * A piece of our own code for a generated file, which finds it again by its `tag`. It stands before the line that `anchor` matches,
 * or `offset` lines further down.
 *
 * @typedef {{ tag: string, code: string, anchor: RegExp, offset?: number }} Piece
 */

/**
 * Puts code into a file that the toolkit generates: `withAppDelegate(config, insertCode({ … }))`. Fails when the toolkit's template
 * has changed: a build without the code would go unnoticed.
 *
 * In JavaScript, since the toolkit compiles the plug-ins themselves, but nothing that they import.
 *
 * @param {...Piece} pieces
 * @returns {<File extends { modResults: { contents: string } }>(file: File) => File}
 */
exports.insertCode =
  (...pieces) =>
  (file) => {
    const contents = pieces.reduce(
      (src, { code, offset = 0, ...place }) =>
        CodeGenerator.mergeContents({ src, newSrc: code, offset, comment: '//', ...place }).contents,
      file.modResults.contents,
    )
    return { ...file, modResults: { ...file.modResults, contents } }
  }
