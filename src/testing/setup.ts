/*
 * Puts every fake back to its first state after each test.
 */
import { resetFakes } from './fakes';

afterEach(resetFakes);
