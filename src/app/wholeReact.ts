import React from 'react'

// A module that imports the whole of React makes a copy of it, unless React counts as a module of the new kind: a hundred
// of them held half a megabyte.
Object.defineProperties(React, { __esModule: { value: true }, default: { value: React } })
