# Counts tests over several runners. Each leaves its JUnit report in $results, under the name of its suite.
results=$PWD/build/results

# suite NAME COMMAND...   One without a report counts as one test; so does one that fails without telling which.
suite() {
  local report=$results/$1.xml
  mkdir -p "$results"
  if ("${@:2}"); then [ -e "$report" ] || echo '<testcase />' >"$report"
  else grep -qs '<failure' "$report" || echo '<testcase ><failure /></testcase>' >>"$report"
  fi
}

# Prints the closing line, and fails when a test has.
tally() {
  cat "$results"/*.xml | awk '
    /<testcase / { all++; isCounted = 0 }
    /<failure/ && !isCounted { failed++; isCounted = 1 }
    /<skipped/ && !isCounted { skipped++; isCounted = 1 }
    END {
      printf "%d passed, %d failed%s\n", all - failed - skipped, failed, skipped ? ", " skipped " skipped" : ""
      exit failed > 0
    }'
}
