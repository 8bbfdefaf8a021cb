export { Fragment } from 'react';
