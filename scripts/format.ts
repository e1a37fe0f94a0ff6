/*
 * Runs Biome over ROOT with --write, so files change in place; failure exits with 1.
 */
import { ROOT, runTool } from "./tools.ts";

process.exit(runTool("@biomejs/biome/bin/biome", ["check", "--write", ROOT]) ? 0 : 1);
